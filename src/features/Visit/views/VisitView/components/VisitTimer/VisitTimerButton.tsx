import { useIntl } from "react-intl";
import { useSecondsTick } from "@/components/RunningClock";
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
	const hasClock = useFlags().flagEnabled(FLAGS.MobileHomeClockInCard);
	const { timesheetEntry: entry, startTimer, stopTimer } = timer;
	const total = entry?.visitDurationTotal ?? 0;

	const press = useThrottledPress(entry?.ticking === true, () => {
		haptics.success();
		if (entry?.ticking) return stopTimer(correctedNow());
		startProfilingFlow("START_VISIT_TIMER");
		recordEvent({
			name: "Started visit timer (mobile)",
			customAttributes: { source: "Visit", platform: "Mobile" },
			sendToAmplitude: true,
		});
		startTimer(correctedNow());
		onStarted();
	});

	if (entry?.ticking) {
		const face = { type: "secondary", icon: "clockOut", onPress: press } as const;
		return hasClock ? (
			<Button {...face} label={formatMessage(messages.pauseTimeLabel)} fullHeight />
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
				icon="clockIn"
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
	const seconds = Math.max(0, (+correctedNow() - Date.parse(startAt)) / 1000);
	return (
		<Button {...button} label={formatSecondsAsStopwatch(earlierSeconds + seconds)} fullHeight />
	);
}
