export { SaveRecurringTask } from "./SaveRecurringTask";
