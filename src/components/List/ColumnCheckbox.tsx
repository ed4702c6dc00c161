import { Checkbox } from "@/tessaline";
import type { CheckboxColumn } from "./types";

export function isCheckbox(column: CheckboxColumn | undefined): column is CheckboxColumn {
	return column !== undefined && ("checkboxName" in column || "checkboxOnChange" in column);
}

/** What a press on a checkbox row does. */
export function updateCheckbox(column: CheckboxColumn): void {
	const { checkboxChecked, checkboxDisabled, checkboxFormContext, checkboxName } = column;
	if (checkboxDisabled) return;
	if (column.checkboxOnChange) {
		column.checkboxOnChange(!checkboxChecked);
	} else if (checkboxFormContext && checkboxName) {
		checkboxFormContext.setValue(checkboxName, !checkboxFormContext.getValues(checkboxName));
	}
}

export function ColumnCheckbox(column: CheckboxColumn) {
	const { checkboxChecked, checkboxDisabled, checkboxName, checkboxOnChange } = column;
	if (checkboxName) return <Checkbox name={checkboxName} disabled={checkboxDisabled} />;
	if (!checkboxOnChange) return null;
	return (
		<Checkbox
			checked={checkboxChecked ?? false}
			disabled={checkboxDisabled}
			onChange={checkboxOnChange}
		/>
	);
}
