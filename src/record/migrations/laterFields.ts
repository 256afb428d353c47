/*
 * Supplies starting values for fields added to the record and to its `global` part. The functions
 * change no save; they return the values, and putting them into a record is left to the caller.
 * `satisfies` checks names and values against the record types but keeps the type of the literal,
 * so the listed fields count as present rather than optional. The popup flags of the fun house are
 * derived from the shipped table: a game with id 1 gets the key `game_1`, and a new row there
 * brings its flag along.
 */
import { funHouseGames } from '../funHousePlans';
import { requiredFoods } from '../tables/ranch';
import { type ArrivalScheduleRecord, type GlobalRecord, type PlayerRecord, rows } from '../types';

/** More fields of the record itself that older saves lack. */
export const laterRecordFields = () =>
  ({
    speedups: 0,
    popUpRateUsShown: {
      secondClueFoundFirstTime: false,
      firstTimeFiveStarsLevel: false,
      firstTimeFinishChapter: false,
      firstTimeFunHouse: false,
    },
    firstTimeUnlockFoodItem: { unlockItem: false, walkPassed: false },
  }) satisfies Partial<PlayerRecord>;

/**
 * A function and not a constant, because the lake dock and the airport each need an object of
 * their own: with a shared one, a time written for one would show up in the other. The time fields
 * start at null, as nothing is scheduled yet.
 */
export const arrivalSchedule = (): ArrivalScheduleRecord => ({
  showPopUp: null,
  nextTimeShow: null,
  starsNeed: 10,
  leaveTime: null,
  starsToLeave: 7,
  firstSeen: false,
});

/** The same of `global`. */
export const laterGlobalFields = () =>
  ({
    // Scenes and album
    firstLevelConversation: { firstConvPassed: false, secondConvPassed: false, firstPopUpPassed: false, levelPlayed: 0 },
    firstTimeSecondClue: { walk: false, have: false },
    zoom_used: false,
    firstReward: false,
    collection_new_item: [
      { name: 'postcard', have: false },
      { name: 'coin', have: false },
      { name: 'stamp', have: false },
    ],
    firstCollectionItemPlaced: false,
    backToCollection: false,

    // Energy and adverts
    freePlays: { buyed: false, counter: 0, rewarded: false },
    paidPlay: '',
    firstTimeInApp: { coins: false, rubies: false, energized: false },
    adCounter: 0,
    adRewarded: 0,

    // Valley
    allBushlandsClearedPopup: false,
    first_building_builded: false,
    extra_building_butterflies: { have: false, amount: null },
    lastRemindPopUpShown: null,
    firstGardenerPopUp: false,
    lakeDockConfig: arrivalSchedule(),
    airportConfig: arrivalSchedule(),
    walkForButterfliesPass: false,

    // Ranch
    needsArrayPopUp: [],
    requiredItemsInfo: requiredFoods(),
    newHorseFoodItemPopUpForShow: null,
    horseWalkFinished: false,
    horseWalkProgress: 0,
    progressUpdated: false,

    // Fun house
    funHouseGamePopUp: Object.fromEntries(rows(funHouseGames).map(({ id }) => [`game_${id}`, false])),
    funHouseReminderDoneShown: false,

    // Prompts and settings
    feedBackClicked: false,
    feedBackOpened: false,
    feedBackShown: false,
    feedBackPopUpCanceled: 0,
    inFeedbackWalk: null,
    showFaceBookPopUp: null,
    firstFaceBookReminder: false,
    timeGamePaused: null,
  }) satisfies Partial<GlobalRecord>;
