import { open } from "@/navigation/routes";

/** Takes the person to a screen, and says whether there was a way. */
export class Navigator {
	readonly open = open;
}
