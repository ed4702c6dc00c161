import { useReducer } from "react";
import { useUserContext } from "@/providers/User";
import {
	DISMISSED_TASK_PREFIX,
	SCHEDULE_TASK_PREFIX,
	storage,
	storeOptional,
	useLocalStorageObjectListener,
} from "@/utils/storage";

/** The first tasks that Home suggests to a new business. */
export enum SetupTaskEnum {
	BOOK_DEMO = "bookDemo",
	QUOTE_SETUP = "quoteSetup",
	CLIENT_SETUP = "clientSetup",
	SCHEDULE_SETUP = "scheduleSetup",
	TRY_ZU_DESKTOP = "tryZuDesktop",
	SETUP_GUIDE = "setupGuide",
}

/** Which of Home's first tasks the signed-in user has done on this phone. */
export function useTodoLocalStorage() {
	const { uuid } = useUserContext().user;
	const scheduleKey = `${SCHEDULE_TASK_PREFIX}${uuid}`;
	const keyOf = (task: SetupTaskEnum) => `${DISMISSED_TASK_PREFIX}${task}-${uuid}`;
	const [, rerender] = useReducer((count: number) => count + 1, 0);
	useLocalStorageObjectListener(scheduleKey, rerender);
	return {
		getUserHasSeenScheduleSetupTask: () => storage.readBoolean(scheduleKey) ?? false,
		setUserHasSeenScheduleSetupTask: (value: boolean) => storeOptional(scheduleKey, value),
		isSetupTaskDismissed: (task: SetupTaskEnum) => storage.readBoolean(keyOf(task)) ?? false,
		dismissSetupTask(task: SetupTaskEnum) {
			storeOptional(keyOf(task), true);
			rerender();
		},
	};
}
