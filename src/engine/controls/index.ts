export { BlockInputEvents } from "./block-input-events";
export { Button, type ShutReason } from "./button";
export { EditBox } from "./edit-box";
export { HoldButton } from "./hold-button";
export { Layout } from "./layout";
export { PageView } from "./page-view";
export { ScrollView } from "./scroll-view";
export { Toggle, ToggleGroup } from "./toggle";
export { SafeArea, Widget } from "./widget";
