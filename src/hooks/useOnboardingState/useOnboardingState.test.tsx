import { act, renderHook } from "@testing-library/react-native";
import type { PropsWithChildren } from "react";
import { AuthorizationContext } from "@/providers/Authorization";
import { storage } from "@/utils/storage";
import { useOnboardingState } from ".";

const open = (isFlattened = false) =>
	renderHook(useOnboardingState, {
		wrapper: ({ children }: PropsWithChildren) => (
			<AuthorizationContext value={{ can: () => isFlattened }}>{children}</AuthorizationContext>
		),
	});
beforeEach(() => storage.remove("@onboarding"));

test("completing an offer on one screen ends it on the others, and keeps the other offers", () => {
	const home = open();
	const feed = open();
	expect(Object.values(home.result.current[0])).toEqual(Array(5).fill(true));
	act(() => feed.result.current[1]("ActivityFeed"));
	act(() => home.result.current[1]("HomeCoreAction"));
	const left = { Home: true, QuotePreview: true, InvoicePreview: true };
	const ended = { ActivityFeed: false, HomeCoreAction: false };
	for (const { result } of [home, feed, open()])
		expect(result.current[0]).toEqual({ ...left, ...ended });
});

test("the flattened layout makes no offers and completes none", () => {
	const { result } = open(true);
	act(() => result.current[1]("Home"));
	expect(Object.values(result.current[0])).toEqual(Array(5).fill(false));
	expect(storage.readObject("@onboarding")).toMatchObject({ Home: true });
});
