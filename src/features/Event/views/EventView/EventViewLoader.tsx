import { NavigationHeader } from "@/components/NavigationHeader";
import { useParams } from "@/navigation/routes";
import { EventView } from "./EventView";

/** An event of the schedule, as that knows it. */
export function EventViewLoader() {
	const event = useParams("EventView");
	return (
		<>
			<NavigationHeader />
			<EventView {...event} />
		</>
	);
}
