export { MoneyHomeLoader as MoneyHome } from "./MoneyHomeLoader";
export { MoneyHomeTabScreenName } from "./tabs";
