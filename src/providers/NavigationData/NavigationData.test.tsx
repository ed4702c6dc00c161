import { renderHook } from "@testing-library/react-native";
import { type PropsWithChildren, useContext } from "react";
import { type Session, SessionContext } from "@/providers/Session";
import { NavigationDataContext, NavigationDataProvider, useReceivedNavigationData } from ".";

const KEY = "on2FASuccess";
let userId: string | undefined = "1";
const wrapper = ({ children }: PropsWithChildren) => {
	const session = userId ? ({ userId } as Session) : undefined;
	return (
		<SessionContext value={{ session } as never}>
			<NavigationDataProvider>{children}</NavigationDataProvider>
		</SessionContext>
	);
};
const useStep = ({ isAsked }: { isAsked: boolean }) => ({
	...useContext(NavigationDataContext),
	take: useReceivedNavigationData(isAsked ? KEY : "another"),
});

test("passed data is read once, and removed when its screen closes or the user signs out", () => {
	const { result, rerender } = renderHook(useStep, { wrapper, initialProps: { isAsked: true } });
	const { setNavigationData, readOnce } = result.current;
	setNavigationData(KEY, "an older one");
	setNavigationData(KEY, "issue the card");
	expect([result.current.take(), result.current.take()]).toEqual(["issue the card", undefined]);

	setNavigationData(KEY, "issue the card");
	rerender({ isAsked: false });
	expect(readOnce(KEY)).toBeUndefined();

	setNavigationData(KEY, "issue the card");
	userId = undefined;
	rerender({ isAsked: false });
	expect(readOnce(KEY)).toBeUndefined();
});
