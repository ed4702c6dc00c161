import { useRef } from "react";
import { useIntl } from "react-intl";
import { useSecondsTick } from "@/components/RunningClock";
import { haptics } from "@/platform/haptics";
import { FLAGS, useFlags } from "@/providers/FlagExperiment";
import { Button, type ButtonProps } from "@/tessaline";
import { recordEvent } from "@/utils/analytics";
import { formatSecondsAsStopwatch } from "@/utils/format";
import { rightNow } from "@/utils/network";
import { startProfilingFlow, useProfileFlow } from "@/utils/profiling";
import type { Visit, VisitTimer } from "../../../../hooks";
import { messages } from "./messages";

/** A second tap of a wet thumb would undo the first. */
const PAUSE_BETWEEN_PRESSES = 500;

const lastTurn = ({ startAt, ticking, finalDuration }: NonNullable<VisitTimer["timesheetEntry"]>) =>
	Date.parse(startAt) + (ticking ? 0 : finalDuration * 1000);

interface VisitTimerButtonProps {
	visit: Pick<Visit, "isComplete">;
	timer: VisitTimer;
	/** After a start by hand. */
	onStarted: () => void;
}

/** Starts and stops the signed-in person's timer. Its face changes at once, offline too. */
export function VisitTimerButton({ visit, timer, onStarted }: VisitTimerButtonProps) {
	useProfileFlow({
		flowName: "START_VISIT_TIMER",
		stepName: "rendering VisitTimerButton",
		logFlow: true,
	});
	const { formatMessage } = useIntl();
	const hasClock = useFlags().flagEnabled(FLAGS.MobileHomeClockInCard);
	const lastPress = useRef(Number.NEGATIVE_INFINITY);
	const { timesheetEntry: entry, startTimer, stopTimer } = timer;
	const total = entry?.visitDurationTotal ?? 0;

	function press() {
		const now = performance.now();
		if (now - lastPress.current < PAUSE_BETWEEN_PRESSES) return;
		// The phone may have turned the clock while the thumb was on its way: what that wanted is done.
		const sinceTurn = entry ? +rightNow() - lastTurn(entry) : PAUSE_BETWEEN_PRESSES;
		// A turn that is still to come is one of a phone whose clock was ahead.
		if (sinceTurn >= 0 && sinceTurn < PAUSE_BETWEEN_PRESSES) return;
		lastPress.current = now;
		haptics.success();
		if (entry?.ticking) return stopTimer(rightNow());
		startProfilingFlow("START_VISIT_TIMER");
		recordEvent({
			name: "Started visit timer (mobile)",
			customAttributes: { source: "Visit", platform: "Mobile" },
			sendToAmplitude: true,
		});
		startTimer(rightNow());
		onStarted();
	}

	if (entry?.ticking) {
		const face = { type: "secondary", icon: "clockOut", onPress: press } as const;
		return hasClock ? (
			<Button
				{...face}
				icon={undefined}
				label={formatMessage(messages.pauseTimeLabel)}
				fullHeight
			/>
		) : (
			<Stopwatch
				{...face}
				startAt={entry.startAt}
				earlierSeconds={total}
				accessibilityLabel={formatMessage(messages.stopTimerLabel)}
			/>
		);
	}
	if (hasClock)
		return (
			<Button
				type={total > 0 ? "secondary" : "primary"}
				label={formatMessage(total > 0 ? messages.startTimeLabel : messages.startVisitLabel)}
				onPress={press}
				fullHeight
			/>
		);
	const startTimerLabel = formatMessage(messages.startTimerLabel);
	return (
		<Button
			type={total > 0 && !visit.isComplete ? "secondary" : "primary"}
			icon="clockIn"
			label={total > 0 ? formatSecondsAsStopwatch(total) : startTimerLabel}
			accessibilityLabel={startTimerLabel}
			onPress={press}
			fullHeight
		/>
	);
}

interface StopwatchProps extends ButtonProps {
	startAt: string;
	earlierSeconds: number;
}

function Stopwatch({ startAt, earlierSeconds, ...button }: StopwatchProps) {
	useSecondsTick();
	const seconds = Math.max(0, (+rightNow() - Date.parse(startAt)) / 1000);
	return (
		<Button {...button} label={formatSecondsAsStopwatch(earlierSeconds + seconds)} fullHeight />
	);
}
