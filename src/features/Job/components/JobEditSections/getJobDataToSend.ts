import { changedCustomFields, customFieldEditAttributes } from "@/components/CustomField";
import type { JobFormValues } from "./getJobSectionValues";

/** What was changed, as the service takes it: the rest of the job stays as it is by now. */
export function getJobDataToSend(
	{ customFields, salespersonId, ...changes }: JobFormValues,
	before: JobFormValues,
) {
	// Fields without a name of their own take part in the form under one like this.
	const named = Object.entries(changes).filter(([name]) => !name.includes("generatedName"));
	return {
		...(Object.fromEntries(named) as typeof changes),
		...(customFields && {
			customFields: customFieldEditAttributes(
				changedCustomFields(customFields, before.customFields),
			),
		}),
		...(salespersonId !== undefined && { salespersonId: salespersonId || null }),
	};
}
