import { CheckboxMark, useFormController } from "@/tessaline";
import type { CheckboxColumn } from "./types";

export function isCheckbox(column: CheckboxColumn | undefined): column is CheckboxColumn {
	return column !== undefined && ("checkboxName" in column || "checkboxOnChange" in column);
}

/** Uses the caller's state, or the form's field. */
export function useColumnCheckbox(column: CheckboxColumn) {
	const { checkboxChecked, checkboxName, checkboxOnChange } = column;
	const { field } = useFormController({ name: checkboxName });
	const isControlled = Boolean(checkboxOnChange);
	const isChecked = Boolean(isControlled ? checkboxChecked : field.value);
	const toggle = () => (isControlled ? checkboxOnChange?.(!isChecked) : field.onChange(!isChecked));
	return { isChecked, toggle };
}

export function ColumnCheckbox(column: CheckboxColumn) {
	return isCheckbox(column) ? <CheckboxIcon {...column} /> : null;
}

/** Only an icon: the surrounding row handles presses, and is what screen readers find. */
function CheckboxIcon(column: CheckboxColumn) {
	const { isChecked } = useColumnCheckbox(column);
	return <CheckboxMark checked={isChecked} disabled={column.checkboxDisabled} />;
}
