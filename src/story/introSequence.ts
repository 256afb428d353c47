/** One clip of the intro and what Orvia tells with it. */
interface IntroClipRecord {
  /** The clip's number; its film is "intro_" and this. */
  video: number;
  /** It repeats until the player moves on. */
  loop: boolean;
  text: string[];
  /** Milliseconds from the clip's start to each text, where it does not repeat. */
  text_duration?: number[];
}

export const introSequence: readonly IntroClipRecord[] = [
  { video: 1, loop: true, text: ['Hello dear friend, welcome to my valley.'] },
  { video: 2, loop: true, text: ['I am Orvia Foster and this is my story.'] },
  { video: 3, loop: true, text: ['It all began one dreadful night when my father was shot by an unknown gunman.'] },
  { video: 4, loop: true, text: ['On the way home I was overcome with enormous grief and rage.'] },
  {
    video: 5,
    loop: true,
    text: ["It's good that Edward was with me. He was my father's right-hand man, I felt safer with him around."],
  },
  {
    video: 6,
    loop: false,
    text: [
      'My mother has been broken ever since that night.',
      "As I returned home, I vowed to uncover my father's murderer at any cost!",
      'I keep asking myself who would want to murder my father.',
    ],
    text_duration: [0, 5000, 9000],
  },
];
