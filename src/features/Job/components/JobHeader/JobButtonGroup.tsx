import { type RecordActionOptions, RecordActions } from "@/components/RecordView";
import { UnconfirmedRequestNotice } from "@/components/UnconfirmedRequestNotice";
import { type Job, useJobPermissions } from "../../hooks";
import { ACTION, getJobActions, type JobAction } from "../../utils/jobActions";
import { messages } from "./messages";
import { useJobActionHandlers } from "./useJobActionHandlers";

interface JobButtonGroupProps {
	job: Job;
	goToVisits: () => void;
}

const buttonOptions: Record<JobAction, RecordActionOptions> = {
	[ACTION.GO_TO_VISITS]: { icon: "visit", worksOffline: true },
	[ACTION.SEND_BOOKING_CONFIRMATION]: { icon: "sendMessage" },
	[ACTION.RESEND_BOOKING_CONFIRMATION]: { icon: "sendMessage" },
	[ACTION.GENERATE_INVOICE]: { icon: "invoice" },
	[ACTION.CLOSE_JOB]: { icon: "job" },
	[ACTION.REOPEN_JOB]: { icon: "job" },
	[ACTION.COLLECT_SIGNATURE]: { icon: "signature" },
	[ACTION.DELETE_JOB]: { icon: "trash", destructive: true },
};

const isAction = (action: JobAction | undefined): action is JobAction => Boolean(action);

/** The user's next actions for a job of this status. */
export function JobButtonGroup({ job, goToVisits }: JobButtonGroupProps) {
	const permissions = useJobPermissions();
	// An undefined slot leaves out one of the two buttons.
	const actionSlots = getJobActions(job, permissions);
	const { handlers, runningActions, sheets } = useJobActionHandlers(job, goToVisits);
	const actions = actionSlots.filter(isAction);
	const buttons = actionSlots.slice(0, 2).filter(isAction);
	const isAnyActionRunning = Object.values(runningActions).includes(true);
	return (
		<RecordActions
			actions={actions}
			buttons={buttons.length ? buttons : actions.slice(0, 1)}
			texts={messages}
			options={buttonOptions}
			handlers={handlers}
			runningActions={runningActions}
		>
			{isAnyActionRunning ? <UnconfirmedRequestNotice /> : null}
			{sheets}
		</RecordActions>
	);
}
