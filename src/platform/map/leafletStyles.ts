/** The part of Leaflet's styles that the browser's map needs. */
const styles = `
.leaflet-container { overflow: hidden; background: #eef1ec; -webkit-tap-highlight-color: transparent; }
.leaflet-pane, .leaflet-layer, .leaflet-tile-container, .leaflet-tile, .leaflet-marker-icon {
	position: absolute; left: 0; top: 0;
}
.leaflet-container, .leaflet-map-pane { z-index: 0; }
.leaflet-map-pane { will-change: transform; }
.leaflet-tile-pane { z-index: 1; }
.leaflet-marker-pane { z-index: 2; }
/* Slightly too large, to cover the gaps between scaled tiles. */
.leaflet-tile { width: 257px !important; height: 257px !important; }
.leaflet-tile { visibility: hidden; user-select: none; pointer-events: none; }
.leaflet-tile-loaded { visibility: inherit; }
.leaflet-zoom-animated { transform-origin: 0 0; }
.leaflet-zoom-anim .leaflet-zoom-animated { transition: transform 0.25s cubic-bezier(0, 0, 0.25, 1); }
.leaflet-zoom-anim .leaflet-tile, .leaflet-pan-anim .leaflet-tile { transition: none; }
.leaflet-marker-icon { display: block; cursor: pointer; user-select: none; }
.brisko-own-place {
	width: 14px; height: 14px; margin: -10px; border: 3px solid #fff; border-radius: 50%;
	background: #1d5fa8; box-shadow: 0 0 0 1px rgba(16, 29, 22, 0.2); pointer-events: none;
}
`;

let isAdded = false;

export function addLeafletStyles(): void {
	if (isAdded) return;
	isAdded = true;
	document.head.append(Object.assign(document.createElement("style"), { textContent: styles }));
}
