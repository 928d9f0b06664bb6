export { BtnShare } from "./BtnShare";
export * from "./offerShare";
