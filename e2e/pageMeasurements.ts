import type { Browser, BrowserContext, Page } from "@playwright/test";

const { APP = "", SERVICE = "" } = process.env;
/** In a wider window, the page is only a frame around the app. */
export const PHONE_VIEWPORT = { width: 390, height: 844 };
export const TAB_SELECTOR = "[role=tab], [role=tablist] a";

/** When the page first shows an element that matches, in milliseconds since the navigation. */
export async function measureWhenShown(page: Page, selector: string): Promise<number> {
	const shownTime = await page.waitForFunction(
		(wanted) => {
			const found = document.querySelector(wanted);
			return found?.checkVisibility({ opacityProperty: true }) && performance.now();
		},
		selector,
		{ polling: "raf" },
	);
	return Number(await shownTime.jsonValue());
}

export type PhoneStorage = Awaited<ReturnType<BrowserContext["storageState"]>>;

/** A phone on which the app was used before, with all that it stores for the next start. */
export async function prepareUsedPhone(
	browser: Browser,
	storageState: PhoneStorage,
): Promise<PhoneStorage> {
	const context = await browser.newContext({ viewport: PHONE_VIEWPORT, storageState });
	const page = await context.newPage();
	await page.goto(APP);
	await measureWhenShown(page, TAB_SELECTOR);
	await page.waitForLoadState("networkidle");
	const phone = await context.storageState();
	await context.close();
	return phone;
}

/** Records taps, and what blocks the main thread. */
export const recordTapsAndBlocks = (page: Page) =>
	page.evaluate(() => {
		const seen = { tap: 0, blocks: [] as PerformanceEntry[] };
		Object.assign(globalThis, { seen });
		// The last tap counts: it opens the screen.
		document.addEventListener("click", () => Object.assign(seen, { tap: performance.now() }), true);
		new PerformanceObserver((list) => seen.blocks.push(...list.getEntries())).observe({
			type: "longtask",
		});
	});

/** The longest block of the main thread since the last tap. */
export const measureLongestBlock = (page: Page) =>
	page.evaluate(() => {
		const { tap, blocks } = (
			globalThis as unknown as { seen: { tap: number; blocks: PerformanceEntry[] } }
		).seen;
		const lengths = blocks.filter((b) => b.startTime + b.duration > tap).map((b) => b.duration);
		return { tap, block: Math.max(0, ...lengths) };
	});

export async function measureMemory(page: Page) {
	const devTools = await page.context().newCDPSession(page);
	await devTools.send("HeapProfiler.collectGarbage");
	return (await devTools.send("Runtime.getHeapUsage")).usedSize;
}

/** Adds up the traffic with the service, in transferred bytes without headers. */
export async function countTraffic(page: Page) {
	const traffic = { sent: 0, received: 0, waiting: new Set<string>() };
	const devTools = await page.context().newCDPSession(page);
	const serviceRequestIds = new Set<string>();
	const removePendingRequest = ({ requestId }: { requestId: string }) =>
		traffic.waiting.delete(requestId);
	devTools.on("Network.requestWillBeSent", ({ requestId, request }) => {
		if (!request.url.startsWith(SERVICE)) return;
		serviceRequestIds.add(requestId);
		traffic.waiting.add(requestId);
		traffic.sent += request.postData?.length ?? 0;
	});
	devTools.on("Network.dataReceived", ({ requestId, dataLength }) => {
		if (serviceRequestIds.has(requestId)) traffic.received += dataLength;
	});
	devTools.on("Network.loadingFinished", removePendingRequest);
	devTools.on("Network.loadingFailed", removePendingRequest);
	await devTools.send("Network.enable");
	return traffic;
}
