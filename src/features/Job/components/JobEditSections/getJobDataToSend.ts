import { customFieldEditAttributes } from "@/components/CustomField";
import type { JobFormValues } from "./getJobSectionValues";

/** What was filled in, as the service takes it: only what the form has, so that the rest of the job stays. */
export function getJobDataToSend({ customFields, salespersonId, ...values }: JobFormValues) {
	// Fields without a name of their own take part in the form under one like this.
	const named = Object.entries(values).filter(([name]) => !name.includes("generatedName"));
	return {
		...(Object.fromEntries(named) as typeof values),
		...(customFields && {
			customFields: customFieldEditAttributes(customFields),
			salespersonId: salespersonId || null,
		}),
	};
}
