import { publish } from "../common/page";
import { AdProviderManager } from "./ads/AdProviderManager";
import { UiPatcher } from "./scene/UiPatcher";
import { StorageManager } from "./storage/StorageManager";
import { TrackerManager } from "./trackers/TrackerManager";

// One after the other: what could be published stays, should the next fail.
publish({ VxStorage: StorageManager.instance });
publish({ VxTracker: TrackerManager.instance });
publish({ VxUiPatcher: UiPatcher.instance });
publish({ VxAds: AdProviderManager.instance });
