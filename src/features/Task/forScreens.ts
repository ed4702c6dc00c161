/** For screens that load later: the app reads `index.ts` when it starts. */
export { taskSaving } from "./hooks/useTaskCreate";
