import type { Can } from "../tools/capabilities";
import { FORM_NAMES, type FormName } from "../tools/catalogue";
import { clientCreateFormDefinition } from "./clientCreate";
import type { FormDefinition } from "./definition";
import { resolveFormTypes } from "./formTypes";
import { invoiceCreateFormDefinition } from "./invoiceCreate";
import { propertyCreateFormDefinition } from "./propertyCreate";
import { quoteCreateFormDefinition } from "./quoteCreate";

/** What this person can create by talking, in the order in which the model hears of it. */
export function formDefinitions(can: Can): FormDefinition[] {
	const canUseCustomFields = can("useCustomFields");
	const builders: Partial<Record<FormName, () => FormDefinition>> = {
		[FORM_NAMES.CLIENT_CREATE]: () => clientCreateFormDefinition({ canUseCustomFields }),
		[FORM_NAMES.INVOICE_CREATE]: () => invoiceCreateFormDefinition({ canUseCustomFields }),
		[FORM_NAMES.PROPERTY_CREATE]: () => propertyCreateFormDefinition({ canUseCustomFields }),
		[FORM_NAMES.QUOTE_CREATE]: () =>
			quoteCreateFormDefinition({
				canUseCustomFields,
				canSaveToProductsAndServices: can("viewHomeTab"),
				canEditQuoteNotes: can("editQuoteNotes"),
				canAssignTeamMembers: can("editSchedule"),
			}),
	};
	return resolveFormTypes(can).flatMap((name) => builders[name]?.() ?? []);
}
