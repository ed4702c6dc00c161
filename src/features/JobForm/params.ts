import type { VisitOfForm } from "@/providers/FormSubmissionQueue";

interface FormOfVisit {
	formId: string;
	visit: VisitOfForm;
}

declare module "@/navigation/routes/params" {
	interface RouteParams {
		VisitSubmissionEdit: FormOfVisit;
		JobFormView: FormOfVisit;
	}
}
