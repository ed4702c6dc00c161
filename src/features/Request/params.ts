import type { FormSectionFields } from "@/components/CustomForm";
import type { NamedForm } from "@/components/FormSelector";
import type { RequestViewTabScreenName } from "@/navigation/routes";
import type {
	AssessmentFieldType,
	AssessmentFormValues,
	AssessmentValue,
} from "./utils/assessment";

declare module "@/navigation/routes/params" {
	interface RouteParams {
		RequestView: {
			requestId: string;
			/** The tab to open on. */
			screen?: RequestViewTabScreenName;
			/** Whether the schedule's map has opened it. */
			navigateFromMapView?: boolean;
			/** Each new value refetches the request. */
			_refresh?: number;
			allowTabNavAnimation?: boolean;
		};
		RequestCreate:
			| {
					clientId?: string;
					/** The start of a slot in the schedule. */
					date?: string;
					/** The slot is a whole day. */
					anytime?: boolean;
					users?: readonly { id?: string; name: { full: string } }[];
			  }
			| undefined;
		RequestDetails: { requestId: string };
		RequestTitleEdit: { requestId: string; title?: string | null };
		RequestFormSectionEdit: {
			requestId: string;
			section: FormSectionFields;
			formId?: string | null;
			requestSource?: string | null;
		};
		AssessmentEdit: {
			/** Absent while the request has none. */
			assessment?: AssessmentValue | null;
			fieldType?: AssessmentFieldType;
			/** The stored request; an unsaved one keeps its assessment itself. */
			requestId?: string;
			/** Both reject with a `FormSubmitError`. */
			onSave?: (values: AssessmentFormValues) => Promise<unknown>;
			onRemove?: () => Promise<unknown>;
		};
		AssessmentFormSelect: {
			record?: string;
			selectedAssessmentForms: readonly NamedForm[];
			/** `before` contains the forms that were selected before. */
			onSelect: (forms: NamedForm[], before: NamedForm[]) => void;
		};
		AssessmentViewLoader: {
			assessmentId: string;
			/** The request that is shown, once it is known. */
			requestId?: string;
			screen?: RequestViewTabScreenName;
		};
	}
}
