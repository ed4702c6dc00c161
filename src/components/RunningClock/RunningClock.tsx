/*
 * Draws the bar of a running clock: an icon or a dot, the label, and the time counted so far. The
 * ticking is confined to `Digits`, which adds the seconds since `startAt` to those recorded
 * earlier. If the timer's write is held only in memory, a warning appears below the bar.
 */
import { StyleSheet, View } from "react-native";
import { SendState } from "@/components/SendState";
import { TIMER_MUTATION_SERIALIZATION_KEY, useIsWriteOnlyInMemory } from "@/graphql/offline";
import { Icon, type IconName, Typography, tokens } from "@/tessaline";
import { formatSecondsAsStopwatch } from "@/utils/format";
import { useRunningSeconds } from "./useRunningSeconds";

/**
 * `startAt` has to be a string that `Date.parse` understands, because the running seconds are
 * derived from it.
 */
interface Props {
	/** What the time is recorded for. */
	label: string;
	/** ISO 8601 */
	startAt: string;
	/** The time that was recorded earlier. */
	earlierSeconds?: number;
	/** Replaces the dot. */
	icon?: IconName;
}

/** The yellow bar of a running clock. */
export function RunningClock({ label, startAt, earlierSeconds = 0, icon }: Props) {
	// Looks up the writes under the timer's serialization key, so the warning concerns the timer
	// and not other unsent changes.
	const isOnlyInMemory = useIsWriteOnlyInMemory(TIMER_MUTATION_SERIALIZATION_KEY);
	// Built once, ahead of the check, so that the bar is identical with and without the warning.
	const clockBar = (
		<View style={styles.clockBar} testID="runningClock">
			{icon ? (
				<Icon name={icon} customColor={tokens["color-heading"]} />
			) : (
				<View style={styles.halo}>
					<View style={styles.dot} />
				</View>
			)}
			<View style={styles.label}>
				<Typography
					size="large"
					fontWeight="semiBold"
					maxLines="single"
					UNSAFE_style={{ textStyle: styles.ink }}
				>
					{label}
				</Typography>
			</View>
			<Digits startAt={startAt} earlierSeconds={earlierSeconds} />
		</View>
	);
	if (!isOnlyInMemory) return clockBar;
	return (
		<>
			{clockBar}
			<View style={styles.warning}>
				<SendState state="onlyInMemory" />
			</View>
		</>
	);
}

/** The only part that is rerendered every second. */
function Digits({ startAt, earlierSeconds }: Required<Pick<Props, "startAt" | "earlierSeconds">>) {
	// The hook is called here because it rerenders its component every second; in `RunningClock`
	// it would redraw the icon and label too. The seconds are worked out from `startAt` each time,
	// so a late tick doesn't make the clock fall behind. They can have a fraction: 3600 earlier
	// seconds and 65.2 running ones give the formatter 3665.2. Tabular figures keep the digits
	// equally wide as they change.
	const seconds = useRunningSeconds(startAt);
	return (
		<Typography size="larger" fontWeight="bold" UNSAFE_style={{ textStyle: styles.time }}>
			{formatSecondsAsStopwatch(earlierSeconds + seconds)}
		</Typography>
	);
}

/** Fixed colours: it always uses the light theme. */
const styles = StyleSheet.create({
	clockBar: {
		minHeight: 56,
		flexDirection: "row",
		alignItems: "center",
		gap: tokens["space-slim"],
		paddingHorizontal: 18,
		backgroundColor: tokens["color-brand--highlight"],
	},
	halo: {
		width: 24,
		height: 24,
		alignItems: "center",
		justifyContent: "center",
		borderRadius: tokens["radius-circle"],
		backgroundColor: "rgba(0, 112, 60, 0.3)",
	},
	dot: {
		width: 12,
		height: 12,
		borderRadius: tokens["radius-circle"],
		backgroundColor: tokens["color-interactive"],
	},
	label: { flex: 1 },
	warning: { paddingHorizontal: tokens["space-base"], paddingTop: tokens["space-small"] },
	ink: { color: tokens["color-heading"] },
	time: { color: tokens["color-interactive"], fontVariant: ["tabular-nums"] },
});
