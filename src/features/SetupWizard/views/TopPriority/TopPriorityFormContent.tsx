import { useEffect, useState } from "react";
import { View } from "react-native";
import { ActivityIndicator } from "@/tessaline";
import { GoalCards } from "../../components/GoalCards";
import { useGetPaidExperiment } from "../../hooks/useGetPaidExperiment";
import { experimentalGetPaidOption, topPriorityArray } from "../../utils/options";
import { shuffle } from "../../utils/shuffle";
import { GoalsHeading } from "./GoalsHeading";

/** Two goals, or three in random order. */
export function TopPriorityFormContent({ onChoose }: { onChoose?: () => void }) {
	const { available, refetch } = useGetPaidExperiment();
	const [isChecking, setIsChecking] = useState(available);
	// biome-ignore lint/correctness/useExhaustiveDependencies: once, when the question is asked
	useEffect(() => {
		if (isChecking) void refetch().then(() => setIsChecking(false));
	}, []);
	return (
		<>
			<GoalsHeading />
			{isChecking ? (
				<View style={{ minHeight: 200, justifyContent: "center" }}>
					<ActivityIndicator testID="loading-indicator" />
				</View>
			) : (
				<Goals onChoose={onChoose} />
			)}
		</>
	);
}

function Goals({ onChoose }: { onChoose?: () => void }) {
	const { enabled } = useGetPaidExperiment();
	// Set once: a late answer must not move anything under the finger.
	const [goals] = useState(() =>
		enabled ? shuffle([...topPriorityArray, experimentalGetPaidOption]) : topPriorityArray,
	);
	return <GoalCards goals={goals} onChoose={onChoose} />;
}
