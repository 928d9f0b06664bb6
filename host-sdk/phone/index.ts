/** Registers the scripts of the phone's plugins. Outside the phone app there is no bridge, and nothing to do. */
import { AdsPluginInterface, type PhoneBridge } from "./AdsPluginInterface";

const { VxPhone } = globalThis as { VxPhone?: PhoneBridge };
VxPhone?.define(AdsPluginInterface.id, new AdsPluginInterface(VxPhone));
