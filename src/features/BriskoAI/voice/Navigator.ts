import { mayOpen } from "@/hooks/useScreenRights";
import { open } from "@/navigation/routes";
import type { Can } from "./tools/capabilities";

/** Takes the person to a screen that is his to see, and says whether there was a way. */
export class Navigator {
	constructor(private readonly can: Can) {}

	readonly open: typeof open = (name, params) => mayOpen(name, this.can) && open(name, params);
}
