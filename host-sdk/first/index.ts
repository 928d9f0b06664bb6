import { publish, SdkFacade } from "./SdkFacade";

publish({ VxSdkFacade: SdkFacade.instance });
