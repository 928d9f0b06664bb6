/*
 * Reading `instance` publishes the channel's objects first, then the facade itself follows as a
 * global.
 */
import { publish } from "../common/page";
import { SdkFacade } from "./SdkFacade";

publish({ VxSdkFacade: SdkFacade.instance });
