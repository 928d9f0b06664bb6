export { BlockInputEvents } from "./block-input-events";
export { Button } from "./button";
export { HoldButton } from "./hold-button";
export { Toggle, ToggleGroup } from "./toggle";
