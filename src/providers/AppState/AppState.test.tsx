import { act, renderHook } from "@testing-library/react-native";
import { storage, TOVEL_RELEASE_TRACKING_KEY } from "@/utils/storage";
import { FormEditModeProvider, TovelProvider, useFormEditModeContext, useTovel } from "./index";

test("closing a form above another one doesn't end the editing", () => {
	const { result } = renderHook(useFormEditModeContext, { wrapper: FormEditModeProvider });
	const say = (editing: boolean) => act(() => result.current.setIsEditing(editing));
	say(true);
	say(true);
	say(false);
	expect(result.current.isEditing).toBe(true);
	say(false);
	expect(result.current.isEditing).toBe(false);
});

test("the release is tracked once for this phone", () => {
	storage.remove(TOVEL_RELEASE_TRACKING_KEY);
	const first = renderHook(useTovel, { wrapper: TovelProvider });
	expect(first.result.current.tovelReleaseTracked).toBe(false);
	act(() => first.result.current.enableTovelReleaseTracked());
	expect(first.result.current.tovelReleaseTracked).toBe(true);
	const second = renderHook(useTovel, { wrapper: TovelProvider });
	expect(second.result.current.tovelReleaseTracked).toBe(true);
	expect(() => renderHook(useTovel)).toThrow("useTovel must be used within a TovelProvider");
});
