import { simulateNativeObject } from "./nativeObject.mjs";

function textsOf({ props, children }) {
	const innerTexts = children.flatMap(textsOf);
	const hasText = typeof props?.text === "string";
	return hasText ? [props.text, ...innerTexts] : innerTexts;
}

/** The views from the outermost one down to the one with this text. */
function findViewsAround(text, view) {
	if (view.props?.text === text) return [view];
	for (const child of view.children) {
		const innerViews = findViewsAround(text, child);
		if (innerViews) return [view, ...innerViews];
	}
	return undefined;
}

/** Simulates the native side that shows React's views. `onRender` gets the texts on the screen after each change. */
export function createRenderer(onRender) {
	let rootViews = [];
	let sendEvent;

	const uiManager = simulateNativeObject({
		registerEventHandler(handler) {
			sendEvent = handler;
		},
		createNode: (_tag, _viewName, _root, props, instance) => ({ props, instance, children: [] }),
		cloneNode: (view) => ({ ...view }),
		cloneNodeWithNewChildren: (view, children = []) => ({ ...view, children }),
		cloneNodeWithNewProps: (view, props) => ({ ...view, props: { ...view.props, ...props } }),
		// The list of children is left out if there are none.
		cloneNodeWithNewChildrenAndProps: (view, childrenOrProps, props) => ({
			...view,
			props: { ...view.props, ...(props ?? childrenOrProps) },
			children: props ? childrenOrProps : [],
		}),
		createChildSet: () => [],
		appendChildToSet: (views, view) => views.push(view),
		appendChild(parent, child) {
			parent.children.push(child);
			return parent;
		},
		completeRoot(_root, views) {
			rootViews = views;
			onRender(views.flatMap(textsOf));
		},
	});

	/** Presses the innermost view around this text that can be pressed. */
	function pressText(text) {
		const viewsAround = rootViews.map((view) => findViewsAround(text, view)).find(Boolean);
		const target = viewsAround?.findLast(({ props }) => props?.onClick);
		if (!target) throw new Error(`Nothing that can be pressed says "${text}"`);
		sendEvent(target.instance, "topClick", {});
	}

	return { uiManager, pressText };
}
