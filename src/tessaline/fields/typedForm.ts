import type { ReactElement } from "react";
import {
	type Control,
	Controller,
	type ControllerProps,
	type FieldPath,
	type FieldPathValues,
	type FieldValues,
	useFormContext,
	useWatch,
} from "react-hook-form";

/** React Hook Form's `Controller`, typed for one form, so that a wrong field name doesn't compile. */
export const createTypedController =
	<Values extends FieldValues>() =>
	<Name extends FieldPath<Values>>(props: ControllerProps<Values, Name>): ReactElement =>
		Controller(props);

/** Watches some fields of a form. The caller re-renders when one of them changes. */
export const createTypedUseWatch =
	<Values extends FieldValues>() =>
	<const Names extends readonly FieldPath<Values>[]>(options: {
		control?: Control<Values>;
		name: Names;
	}): FieldPathValues<Values, Names> =>
		useWatch(options) as FieldPathValues<Values, Names>;

/** Sets a field to a value that was selected elsewhere, as if the user had typed it. */
export const createTypedUseSetField =
	<Values extends FieldValues>() =>
	(): (<Name extends keyof Values>(name: Name, value: Values[Name]) => void) => {
		const { setValue } = useFormContext();
		return (name, value) => setValue(String(name), value, { shouldDirty: true });
	};
