export { GoalCards } from "./GoalCards";
