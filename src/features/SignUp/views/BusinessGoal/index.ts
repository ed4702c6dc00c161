export { BusinessGoalLoader as BusinessGoal } from "./BusinessGoalLoader";
