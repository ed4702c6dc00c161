import { useEffect } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { CheckingLine } from "@/components/CheckingLine";
import { ButtonGroup, type IconName } from "@/tessaline";
import { type Job, useJobPermissions } from "../../hooks";
import { ACTION, getJobActions, type JobAction } from "../../utils/jobActions";
import { messages } from "./messages";
import { useJobActionHandlers } from "./useJobActionHandlers";

interface JobButtonGroupProps {
	job: Job;
	goToVisits: () => void;
	onLoading: (isLoading: boolean) => void;
}

const icons: Record<JobAction, IconName> = {
	[ACTION.GO_TO_VISITS]: "visit",
	[ACTION.SEND_BOOKING_CONFIRMATION]: "sendMessage",
	[ACTION.RESEND_BOOKING_CONFIRMATION]: "sendMessage",
	[ACTION.GENERATE_INVOICE]: "invoice",
	[ACTION.CLOSE_JOB]: "job",
	[ACTION.REOPEN_JOB]: "job",
	[ACTION.COLLECT_SIGNATURE]: "signature",
	[ACTION.DELETE_JOB]: "trash",
};

const isAction = (action: JobAction | undefined): action is JobAction => Boolean(action);

/** What the person may do next with a job of this status. */
export function JobButtonGroup({ job, goToVisits, onLoading }: JobButtonGroupProps) {
	const { formatMessage } = useIntl();
	const actions = getJobActions(job, useJobPermissions());
	const { handlers, running, sheets } = useJobActionHandlers(job, goToVisits);
	const others = actions.slice(2).filter(isAction);
	const wanted = actions.slice(0, 2).filter(isAction);
	const buttons = wanted.length ? wanted : others.splice(0, 1);

	const isHidden = Boolean(running && !buttons.includes(running));
	useEffect(() => {
		onLoading(isHidden);
		return () => onLoading(false);
	}, [isHidden, onLoading]);

	if (!buttons.length) return null;
	const texts = (action: JobAction) => ({
		label: formatMessage(messages[action]),
		onPress: handlers[action],
	});
	return (
		<View>
			<ButtonGroup showCancelInBottomSheet>
				{buttons.map((action, place) => (
					<ButtonGroup.PrimaryAction
						{...texts(action)}
						key={action}
						buttonType={place === 0 ? "primary" : "secondary"}
						loading={running === action}
						allowTapWhenOffline={action === ACTION.GO_TO_VISITS}
					/>
				))}
				{others.map((action) => (
					<ButtonGroup.SecondaryAction
						{...texts(action)}
						key={action}
						icon={icons[action]}
						destructive={action === ACTION.DELETE_JOB}
						allowTapWhenOffline={action === ACTION.GO_TO_VISITS}
					/>
				))}
			</ButtonGroup>
			{running ? <CheckingLine /> : null}
			{sheets}
		</View>
	);
}
