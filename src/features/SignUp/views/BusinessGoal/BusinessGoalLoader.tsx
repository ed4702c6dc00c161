import { NavigationHeader } from "@/components/NavigationHeader";
import { BusinessGoal } from "./BusinessGoal";

export const BusinessGoalLoader = () => (
	<>
		<NavigationHeader withoutBackButton showBriskoAiIcon={false} />
		<BusinessGoal />
	</>
);
