export { BlockInputEvents } from "./block-input-events";
export { Button } from "./button";
export { HoldButton } from "./hold-button";
export { Layout } from "./layout";
export { Toggle, ToggleGroup } from "./toggle";
export { SafeArea, Widget } from "./widget";
