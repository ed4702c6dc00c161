import { useRoute } from "@react-navigation/native";
import { NavigationHeader } from "@/components/NavigationHeader";
import type { ParamsOf } from "@/navigation/routes";
import { EventView } from "./EventView";

/** An event of the schedule, as that knows it. */
export function EventViewLoader() {
	const event = useRoute().params as ParamsOf<"EventView">;
	return (
		<>
			<NavigationHeader />
			<EventView {...event} />
		</>
	);
}
