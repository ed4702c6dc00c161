/*
 * Records a click on a to-do of the home screen.
 */
import { CTA_CLICKED, recordEvent } from "@/utils/analytics";

const trackClickedTodo = ({ todo }: { todo: string }) =>
	recordEvent({
		name: CTA_CLICKED,
		customAttributes: { source: "Home", todo },
		sendToAmplitude: true,
	});
/**
 * Created once, so the hook returns the same object in each render.
 */
const events = { trackClickedTodo };

export const useTrackingEvents = (): typeof events => events;
