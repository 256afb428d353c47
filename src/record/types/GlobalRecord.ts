import type { AlbumFields, LaterAlbumFields } from './album';
import type { BuildingFields, LaterBuildingFields } from './buildings';
import type { LaterChallengeFields } from './challenges';
import type { EnergyFields, LaterEnergyFields } from './energy';
import type { FunHouseFields, LaterFunHouseFields } from './funHouse';
import type { LaterMailFields, MailFields } from './mail';
import type { LaterRanchFields } from './ranch';
import type { LaterRewardFields, RewardFields } from './rewards';
import type { LaterSettingsFields, SettingsFields } from './settings';
import type { LaterShopFields, ShopFields } from './shops';
import type { LaterStoryFields, StoryFields } from './story';
import type { LaterTutorialFields } from './tutorial';
import type { LaterValleyFields, ValleyFields } from './valley';

/** The fields that the built-in record holds. */
export interface BuiltInGlobal
  extends SettingsFields,
    StoryFields,
    ShopFields,
    AlbumFields,
    ValleyFields,
    BuildingFields,
    EnergyFields,
    RewardFields,
    FunHouseFields,
    MailFields {}

/** The fields that came with later versions: every start gives them to a record that lacks them. */
export interface LaterGlobal
  extends LaterSettingsFields,
    LaterStoryFields,
    LaterShopFields,
    LaterAlbumFields,
    LaterValleyFields,
    LaterBuildingFields,
    LaterRanchFields,
    LaterEnergyFields,
    LaterRewardFields,
    LaterFunHouseFields,
    LaterChallengeFields,
    LaterMailFields,
    LaterTutorialFields {}

/** Tuning and progress by topic: `global` of the player record. Some fields are there only because saves have always held them; they bear no comment. */
export interface GlobalRecord extends BuiltInGlobal, LaterGlobal {}
