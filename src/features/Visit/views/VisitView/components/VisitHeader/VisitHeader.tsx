import { useIntl } from "react-intl";
import { AddressActions, type OnMyWayConfiguration } from "@/components/AddressActions";
import { HeaderAddress } from "@/components/HeaderAddress";
import { useLocationTimersOverlay } from "@/components/LocationTimersOverlay";
import { WorkObjectViewHeader } from "@/components/WorkObjectViewHeader";
import { FLAGS, useFlags } from "@/providers/FlagExperiment";
import { Content } from "@/tessaline";
import { nameInText } from "@/utils/format";
import { getStatusLabel } from "@/utils/getStatusLabel";
import { useVisitTimer, type Visit } from "../../../../hooks";
import { HeaderActionButtons } from "../HeaderActionButtons";
import { getVisitSubtitle } from "./getVisitSubtitle";
import { InvoicingTipCard } from "./InvoicingTipCard";
import { messages } from "./messages";
import { VisitHeaderSchedule } from "./VisitHeaderSchedule";
import { VisitHeaderTimeTracking } from "./VisitHeaderTimeTracking";

interface VisitHeaderProps {
	visit: Visit;
	onMyWayConfiguration: OnMyWayConfiguration | undefined;
	inJobDirectToVisitExperiment: boolean;
}

export const visitIcon = { name: "visit", color: "visit" } as const;

/** The client, place and time of the visit, the tracked time, and the next actions. */
export function VisitHeader({
	visit,
	onMyWayConfiguration,
	inJobDirectToVisitExperiment,
}: VisitHeaderProps) {
	const { formatMessage } = useIntl();
	const hasClockInCard = useFlags().flagEnabled(FLAGS.MobileHomeClockInCard);
	const timer = useVisitTimer(visit);
	const { timesheetEntry } = timer;
	const hasTrackedTime = Boolean(timesheetEntry?.ticking || timesheetEntry?.visitDurationTotal);
	const { openIfDue, overlay } = useLocationTimersOverlay("visit");
	const { name, address } = visit.visitProperty ?? {};
	return (
		<>
			<WorkObjectViewHeader
				icon={visitIcon}
				status={getStatusLabel(visit.visitStatus, formatMessage)}
				title={formatMessage(messages.visitHeaderTitle, {
					name: nameInText(visit.visitClient.name),
				})}
				subtitle={getVisitSubtitle(visit)}
			>
				{address ? (
					<Content spacing="none" childSpacing="slim">
						<HeaderAddress
							address={address}
							name={hasClockInCard ? undefined : name}
							iconFirst={hasClockInCard}
						/>
						<AddressActions address={address} onMyWayConfiguration={onMyWayConfiguration} />
					</Content>
				) : null}
				<VisitHeaderSchedule visit={visit} />
				{inJobDirectToVisitExperiment ? <InvoicingTipCard /> : null}
				{hasClockInCard && timesheetEntry && hasTrackedTime ? (
					<VisitHeaderTimeTracking timesheetEntry={timesheetEntry} />
				) : null}
				<HeaderActionButtons visit={visit} timer={timer} onTimerStarted={openIfDue} />
			</WorkObjectViewHeader>
			{overlay}
		</>
	);
}
