import { type RefObject, useEffect, useId } from "react";
import { Platform, type TextInputInstance, type TextInputProps } from "react-native";
import { useInputAccessoriesContext } from "../fields";

interface KeyboardOrderOptions {
	fieldName: string;
	elementRef: RefObject<TextInputInstance | null>;
	multiline: boolean;
}

/** Lets the user go on to the form's next field: by the keyboard's own key on Android, by a bar above it on iOS. */
export function useKeyboardOrder({ fieldName, elementRef, multiline }: KeyboardOrderOptions) {
	const accessories = useInputAccessoriesContext();
	const { register, unregister } = accessories;
	useEffect(() => {
		register(fieldName, () => elementRef.current);
		return () => unregister(fieldName);
	}, [fieldName, register, unregister, elementRef]);

	const accessoryID = useId();
	const hasNextKey = Platform.OS === "android" && !multiline && accessories.hasProvider;
	const getReturnKeyProps = (): Pick<TextInputProps, "returnKeyType" | "submitBehavior"> => {
		if (multiline) return { submitBehavior: "newline" };
		if (!hasNextKey) return { returnKeyType: "done", submitBehavior: "blurAndSubmit" };
		// The keyboard stays open on the way to the next field.
		const submitBehavior = accessories.canFocusNext ? "submit" : "blurAndSubmit";
		return { returnKeyType: "next", submitBehavior };
	};
	return { accessories, accessoryID, hasNextKey, returnKeyProps: getReturnKeyProps() };
}
