import type { FieldValues } from "react-hook-form";
import { useConfirmBeforeBack } from "@/hooks/useConfirmBeforeBack";
import { useInternalFormLocalCache } from "@/hooks/useInternalFormLocalCache";
import { useFormEditMode } from "@/providers/AppState";
import { type FormProps, Form as KitForm, TessalineFormContext } from "@/tessaline";

const services = { useConfirmBeforeBack, useInternalFormLocalCache };

/** The form of the app's screens: it asks before changes are lost, keeps drafts and holds back notices. */
export const Form = <Values extends FieldValues, Result = unknown>({
	children,
	...props
}: FormProps<Values, Result>) => (
	<TessalineFormContext value={services}>
		<KitForm<Values, Result> {...props}>
			<EditMode />
			{children}
		</KitForm>
	</TessalineFormContext>
);

/** Inside the form, since one that is still loading isn't being edited. */
function EditMode() {
	useFormEditMode();
	return null;
}
