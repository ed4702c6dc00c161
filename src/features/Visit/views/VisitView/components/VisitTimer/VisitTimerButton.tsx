import { useIntl } from "react-intl";
import { useRunningSeconds } from "@/components/RunningClock";
import { useThrottledPress } from "@/hooks/useThrottledPress";
import { haptics } from "@/platform/haptics";
import { FLAGS, useFlags } from "@/providers/FlagExperiment";
import { Button, type ButtonProps } from "@/tessaline";
import { recordEvent } from "@/utils/analytics";
import { formatSecondsAsStopwatch } from "@/utils/format";
import { correctedNow } from "@/utils/network";
import { startProfilingFlow, useProfileFlow } from "@/utils/profiling";
import type { Visit, VisitTimer } from "../../../../hooks";
import { messages } from "./messages";

interface VisitTimerButtonProps {
	visit: Pick<Visit, "isComplete">;
	timer: VisitTimer;
	/** Called when the user has started the timer here. */
	onStarted: () => void;
}

/** Starts and stops the signed-in user's timer. The button changes at once, also offline. */
export function VisitTimerButton({ visit, timer, onStarted }: VisitTimerButtonProps) {
	useProfileFlow({
		flowName: "START_VISIT_TIMER",
		stepName: "rendering VisitTimerButton",
		logFlow: true,
	});
	const { formatMessage } = useIntl();
	const hasClockInCard = useFlags().flagEnabled(FLAGS.MobileHomeClockInCard);
	const { timesheetEntry, startTimer, stopTimer } = timer;
	const isRunning = timesheetEntry?.ticking === true;
	const trackedSeconds = timesheetEntry?.visitDurationTotal ?? 0;
	const hasTrackedTime = trackedSeconds > 0;

	function startOrStopTimer(): void {
		haptics.success();
		if (isRunning) return stopTimer(correctedNow());
		startProfilingFlow("START_VISIT_TIMER");
		recordEvent({
			name: "Started visit timer (mobile)",
			customAttributes: { source: "Visit", platform: "Mobile" },
			sendToAmplitude: true,
		});
		startTimer(correctedNow());
		onStarted();
	}
	const toggleTimer = useThrottledPress(startOrStopTimer, { buttonState: isRunning });

	if (timesheetEntry?.ticking) {
		const stopButton = { type: "secondary", icon: "clockOut", onPress: toggleTimer } as const;
		return hasClockInCard ? (
			<Button {...stopButton} label={formatMessage(messages.pauseTimeLabel)} fullHeight />
		) : (
			<Stopwatch
				{...stopButton}
				startAt={timesheetEntry.startAt}
				earlierSeconds={trackedSeconds}
				accessibilityLabel={formatMessage(messages.stopTimerLabel)}
			/>
		);
	}
	if (hasClockInCard)
		return (
			<Button
				type={hasTrackedTime ? "secondary" : "primary"}
				icon="clockIn"
				label={formatMessage(hasTrackedTime ? messages.startTimeLabel : messages.startVisitLabel)}
				onPress={toggleTimer}
				fullHeight
			/>
		);
	const startTimerLabel = formatMessage(messages.startTimerLabel);
	return (
		<Button
			type={hasTrackedTime && !visit.isComplete ? "secondary" : "primary"}
			icon="clockIn"
			label={hasTrackedTime ? formatSecondsAsStopwatch(trackedSeconds) : startTimerLabel}
			accessibilityLabel={startTimerLabel}
			onPress={toggleTimer}
			fullHeight
		/>
	);
}

interface StopwatchProps extends ButtonProps {
	startAt: string;
	earlierSeconds: number;
}

function Stopwatch({ startAt, earlierSeconds, ...buttonProps }: StopwatchProps) {
	const currentSeconds = useRunningSeconds(startAt);
	const totalSeconds = earlierSeconds + currentSeconds;
	return <Button {...buttonProps} label={formatSecondsAsStopwatch(totalSeconds)} fullHeight />;
}
