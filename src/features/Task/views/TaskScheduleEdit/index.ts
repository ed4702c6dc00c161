import { needsParams } from "@/components/NeedsParams";
import { TaskScheduleEdit as Screen } from "./TaskScheduleEdit";

export const TaskScheduleEdit = needsParams([["task", "callback"]], Screen);
