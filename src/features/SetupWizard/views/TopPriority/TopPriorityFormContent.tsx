import { useState } from "react";
import { View } from "react-native";
import { ActivityIndicator, useOnMount } from "@/tessaline";
import { GoalCards } from "../../components/GoalCards";
import { useGetPaidExperiment } from "../../hooks/useGetPaidExperiment";
import { experimentalGetPaidOption, topPriorityArray } from "../../utils/options";
import { shuffle } from "../../utils/shuffle";
import { GoalsHeading } from "./GoalsHeading";

interface Props {
	onSelect: () => void;
}

/** Two goals, or three in random order. */
export function TopPriorityFormContent({ onSelect }: Props) {
	const { available, refetch } = useGetPaidExperiment();
	const [isExperimentLoading, setIsExperimentLoading] = useState(available);
	useOnMount(() => {
		if (isExperimentLoading) void refetch().then(() => setIsExperimentLoading(false));
	});
	return (
		<>
			<GoalsHeading />
			{isExperimentLoading ? (
				<View style={{ minHeight: 200, justifyContent: "center" }}>
					<ActivityIndicator testID="loading-indicator" />
				</View>
			) : (
				<Goals onSelect={onSelect} />
			)}
		</>
	);
}

function Goals({ onSelect }: Props) {
	const { enabled } = useGetPaidExperiment();
	// Set once, since a late result must not move the goals while the user taps one.
	const [goals] = useState(() =>
		enabled ? shuffle([...topPriorityArray, experimentalGetPaidOption]) : topPriorityArray,
	);
	return <GoalCards goals={goals} onSelect={onSelect} />;
}
