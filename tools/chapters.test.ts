/*
 * Holds the story's tables against the scenes, films, talks and drawings that they name. The
 * chapters of the start record and of the content tables are joined and corrected once, then every
 * scene gets its own group of tests. Most checks collect what is missing and expect an empty list,
 * so a failure shows the names.
 */
import { describe, expect, it } from 'vitest';
import { artworks } from '../art/artworks';
import { films } from '../art/films';
import { livingDetails, scenes } from '../art/scenes';
import story from '../content/story/texts.json';
import notices from '../server/notices.json';
import { type ChapterRecord, defaultRecord, type LevelAnimationRecord, rows } from '../src/record';
import { correctChapter } from '../src/record/correctChapter';
import { startGame } from '../src/record/samples/startGame';
import { scenesPerChapter } from '../src/record/scenesOf';
import { conversations, speakers, tables } from './assets/chapters';

const talks = conversations();
const { global } = startGame(defaultRecord()).config;
const chapters: ChapterRecord[] = [...rows(global.chapters), ...tables('configChapters')];
// The return value isn't used: the chapters are changed in place, before their levels are read
// below.
for (const chapter of chapters) correctChapter(chapter);
const scenesOfStory = chapters.flatMap(({ levels }) => rows(levels));
/**
 * The tables are merged into `global` itself; for a key that comes twice, the later table wins.
 */
const animations: Record<string, LevelAnimationRecord> = Object.assign(global, ...tables('configAnimations'));
const tenths = (value: number) => Math.round(value * 10) / 10;

it('counts the chapters up, each with the same number of scenes', () => {
  const told = (id: number, scenes: number) => `chapter ${id} with ${scenes} scenes`;
  // Ids have to follow the position: the third chapter must have id 3.
  expect(chapters.map(({ id, levels }) => told(id, rows(levels).length))).toEqual(chapters.map((_, at) => told(at + 1, scenesPerChapter)));
});

describe.each(scenesOfStory)('$linksTo, $title', ({ linksTo, clues, conversation }) => {
  it('shows the clues of the story at their numbers, and has all that is said about them', () => {
    expect(Object.keys(scenes)).toContain(linksTo);
    expect(clues.map(({ item_index }) => scenes[linksTo]?.things[item_index]?.label)).toEqual(clues.map(({ name }) => name));
    expect([conversation.name, ...clues.map((clue) => clue.conversation)].filter((talk) => !talks[talk])).toEqual([]);
  });

  it('moves at the place that its table names', () => {
    const detail = livingDetails[`animation_${linksTo}`] ?? {};
    // A detail at 12.34 must stand in the table as 12.3; one without `x` needs an empty list
    // there.
    expect(animations[`animation_${linksTo}`]?.animation).toEqual('x' in detail ? [detail.x, detail.y].map(tenths) : []);
  });

  it('has a film for each clue that tells one, and a reminder for those who left it', () => {
    // A clue without a cutscene adds nothing to the list.
    const told = clues.flatMap(({ cutscene }) => cutscene || []);
    expect(told.filter((film) => !films[film] || !(film in story.captions))).toEqual([]);
    expect(notices.map(({ location }) => location)).toContain(linksTo);
  });
});

it('everybody who speaks is drawn in all poses of the story', () => {
  const poses = [...speakers()].flatMap(([person, seen]) => seen.map((pose) => `character${person}_${pose}`));
  expect(poses.filter((pose) => !artworks[pose])).toEqual([]);
});
