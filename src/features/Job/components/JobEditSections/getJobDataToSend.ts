import { changedCustomFields, customFieldEditAttributes } from "@/components/CustomField";
import type { JobFormValues } from "./getJobSectionValues";

/** What was changed, as the service takes it: the rest of the job stays as it is by now. */
export function getJobDataToSend(
	{ customFields, salespersonId, ...changes }: JobFormValues,
	before: JobFormValues,
) {
	return {
		...changes,
		...(customFields && {
			customFields: customFieldEditAttributes(
				changedCustomFields(customFields, before.customFields),
			),
		}),
		...(salespersonId !== undefined && { salespersonId: salespersonId || null }),
	};
}
