import { useIntl } from "react-intl";
import {
	JOB_CREATE_ROUTE,
	JobCreateSourceEnum,
	open,
	TASK_CREATE_ROUTE,
	TabView,
	TaskCreateOrigin,
	TYPE_REQUEST_CREATE,
	useTovelNavigation,
} from "@/navigation/routes";
import { useAuthorize } from "@/providers/Authorization";
import type { IconName } from "@/tessaline";
import { messages } from "./messages";
import type { SchedulingBottomSheetParams } from "./types";

interface Option {
	text: string;
	icon: IconName;
	onPress: () => void;
}

/** One of these is enough to create something at a free time. */
export const planningRights = ["createJobs", "createRequests", "editTasks"] as const;

/** What the user may create at the chosen time. */
export function useSchedulingBottomSheetOptions({
	anytime,
	date,
	users,
	close,
}: Partial<SchedulingBottomSheetParams> & { close: () => void }): Option[] {
	const { formatMessage } = useIntl();
	const { can } = useAuthorize();
	const openWorkObject = useTovelNavigation();
	const members = (users ?? []).map(({ id, name }) => ({ id, name: name.full }));
	const createOption = (icon: IconName, text: string, openForm: () => void): Option => ({
		icon,
		text,
		onPress: () => {
			openForm();
			close();
		},
	});
	const options: Option[] = [];
	if (can("createJobs"))
		options.push(
			createOption("job", formatMessage(messages.createJobBottomOption), () =>
				open(JOB_CREATE_ROUTE, {
					date,
					anytime,
					teamMember: members,
					source: JobCreateSourceEnum.SCHEDULE,
				}),
			),
		);
	if (can("createRequests"))
		options.push(
			createOption("request", formatMessage(messages.createRequestBottomOption), () =>
				openWorkObject("", TYPE_REQUEST_CREATE, TabView.Info, {
					anytime,
					date: date?.toISOString(),
					users,
				}),
			),
		);
	if (can("editTasks"))
		options.push(
			createOption("task", formatMessage(messages.addTaskBottomOption), () =>
				open(TASK_CREATE_ROUTE, {
					date,
					anytime,
					users: members,
					origin: TaskCreateOrigin.TASK_SCHEDULE_VIEW,
				}),
			),
		);
	return options;
}
