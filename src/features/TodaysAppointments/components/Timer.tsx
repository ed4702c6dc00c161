import { useEffect, useState } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { buildThemedStyles, Icon, Text } from "@/tessaline";
import { timerDurationFormat } from "@/utils/format";
import { correctedNow } from "@/utils/network";
import { messages } from "../messages";

/** Only minutes are shown, so the phone needn't wake each second as it does for `everySecond`. */
const UPDATE_INTERVAL_MS = 30_000;

/** Never negative, even if the phone's clock is a little behind. */
function getMinutesSince(startTime: number): number {
	const seconds = correctedNow().getTime() / 1000 - startTime;
	return Math.max(0, Math.trunc(seconds / 60));
}

interface TimerProps {
	/** An instant in seconds; undefined while no timer is running. */
	startTime: number | undefined;
}

/** How long a member's timer has been running. */
export function Timer({ startTime }: TimerProps) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const isRunning = startTime !== undefined;
	return (
		<View style={styles.row}>
			<View
				collapsable={false}
				accessibilityLabel={formatMessage(
					isRunning ? messages.timerRunning : messages.timerNotRunning,
				)}
			>
				<Icon name="timer" color={isRunning ? "informative" : "disabled"} />
			</View>
			{isRunning ? <ElapsedTime startTime={startTime} /> : <Text variation="subdued">—</Text>}
		</View>
	);
}

/** The part that rerenders while it counts. */
function ElapsedTime({ startTime }: { startTime: number }) {
	const [, setUpdateCount] = useState(0);
	useEffect(() => {
		const timer = setInterval(() => setUpdateCount((count) => count + 1), UPDATE_INTERVAL_MS);
		return () => clearInterval(timer);
	}, []);
	return <Text>{timerDurationFormat(getMinutesSince(startTime))}</Text>;
}

const useStyles = buildThemedStyles((tokens) => ({
	row: { flexDirection: "row", alignItems: "center", gap: tokens["space-smaller"] },
}));
