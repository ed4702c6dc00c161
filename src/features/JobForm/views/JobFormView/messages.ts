import type { MessageDescriptor } from "react-intl";

const id = "features.JobForm.views.JobFormView";

export const messages = {
	pageTitle: { id: `${id}.pageTitle`, defaultMessage: "{jobFormName} preview" },
	back: { id: `${id}.back`, defaultMessage: "Return to edit view" },
	emailLabel: { id: `${id}.emailLabel`, defaultMessage: "Email" },
	loadingA11yLabel: { id: `${id}.loadingA11yLabel`, defaultMessage: "loading" },
} satisfies Record<string, MessageDescriptor>;
