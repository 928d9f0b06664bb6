export * from "./UIHeroListItem";
