import { NavigationHeader } from "@/components/NavigationHeader";
import { useParams } from "@/navigation/routes";
import { EventView } from "./EventView";

/** An event, as the schedule passes it. */
export function EventViewLoader() {
	const event = useParams("EventView");
	return (
		<>
			<NavigationHeader />
			<EventView {...event} />
		</>
	);
}
