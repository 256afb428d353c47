/*
 * Holds the style sheet for the cards, banners, adverts and the control panel as one string, with
 * its colours filled in from the palette. The class names are the tie to the code that builds the
 * elements: `veil` and `card` for what covers the game, `ring` and `offer` for the advert, `home`
 * for the home card. The keyframes at its end are used from elsewhere too: `hover` by the bees in
 * advertPicture.ts, and `run` by the ring of playAdvert.ts, which sets the duration itself.
 * Renaming one of these means changing both sides.
 */
import { palette } from '../../../art/kit/palette';

/**
 * Some rules append two digits to a colour for its opacity, as in `${night}99`, where 99 is
 * hexadecimal for 153 of 255, or 60 percent. This works only while those palette colours are
 * written as # and six digits; a colour name or rgb() would make the declaration invalid. The
 * `drop` keyframes repeat the banner's shift of -50%, since an animated transform replaces the
 * whole value and the banner would else slide in from the side. `.panel[hidden]` is needed because
 * display: grid would otherwise win over the hidden attribute.
 */
const { ink, cream, paper, paperEdge, woodLight, wood, woodDark, goldLight, gold, goldDark, teal, tealLight, tealDark, ruby, night } =
  palette;

/** The look of everything that the pretended phone shows over the game. */
export const style = `
* { box-sizing: border-box; margin: 0; font-family: Acme, sans-serif; color: ${ink}; }
button { border: 0; background: none; padding: 0; font-size: inherit; cursor: pointer; }
button:focus-visible, select:focus-visible, input:focus-visible { outline: 3px solid ${tealLight}; outline-offset: 2px; }

.veil { position: absolute; inset: 0; display: grid; place-items: center; background: ${night}99; pointer-events: auto; animation: fade 0.2s; }
.veil.home { background: ${night}; }

.card {
  position: relative; width: min(460px, 92vw); padding: 52px 32px 30px; border-radius: 18px; text-align: center;
  border: 10px solid ${wood}; outline: 3px solid ${woodDark}; background: radial-gradient(circle at 50% 30%, ${cream}, ${paper} 60%, ${paperEdge});
  box-shadow: inset 0 0 0 3px ${gold}, inset 0 0 22px ${woodLight}66, 3px 8px 16px ${night}88; animation: pop 0.35s cubic-bezier(0.3, 1.5, 0.5, 1);
}
.card h2 {
  position: absolute; top: -36px; left: -20px; right: -20px; padding: 11px 44px 13px; font-size: 27px; font-weight: 400; color: ${cream};
  background:
    linear-gradient(transparent 8px, ${goldLight}cc 8px 9.5px, transparent 9.5px calc(100% - 9.5px), ${goldLight}cc calc(100% - 9.5px) calc(100% - 8px), transparent 0),
    linear-gradient(${tealLight}, ${teal} 25%, ${tealDark});
  clip-path: polygon(0 12%, 100% 12%, 97% 56%, 100% 100%, 0 100%, 3% 56%);
  text-shadow: 0 2px 0 ${tealDark}, 0 0 4px ${tealDark};
}
.card p { font: 19px/1.4 Kalam, cursive; white-space: pre-line; overflow-wrap: anywhere; }
.card img { display: block; max-width: 100%; max-height: 180px; margin: 0 auto 12px; border-radius: 6px; }
@media (max-height: 480px) { .card { zoom: 0.8; } }
.answers { display: flex; flex-wrap: wrap; justify-content: center; gap: 10px; margin-top: 20px; }

.push {
  min-width: 120px; padding: 9px 20px 11px; border-radius: 16px; font-size: 20px; color: ${cream}; text-shadow: 0 2px 1px ${tealDark};
  background: linear-gradient(${tealLight}, ${teal} 30%, ${tealDark}); border: 2px solid ${goldLight}; box-shadow: 0 0 0 2px ${woodDark}, 0 4px 6px ${night}66;
}
.push.gold { text-shadow: 0 2px 1px ${goldDark}, 0 0 3px ${woodDark}; background: linear-gradient(${goldLight}, ${gold} 40%, ${goldDark}); }
.push:active { transform: translateY(2px); }

.advert { width: min(520px, 94vw); padding-top: 44px; }
.advert .cross {
  position: absolute; top: -34px; right: -34px; width: 50px; height: 50px; padding: 9px; border-radius: 50%;
  background: radial-gradient(circle at 35% 30%, ${ruby}, ${palette.rubyDark}); border: 4px solid ${gold}; box-shadow: 0 0 0 2px ${woodDark}, 0 3px 6px ${night}88;
}
.cross path { stroke: ${cream}; stroke-width: 6; stroke-linecap: round; }
.advert .picture { display: block; width: 100%; border-radius: 12px; box-shadow: 0 0 0 3px ${gold}, 0 0 0 5px ${woodDark}; }
.advert .offer { display: flex; align-items: center; gap: 16px; margin-top: 16px; min-height: 66px; text-align: left; }
.advert .offer p { flex: 1; }
.ring { position: relative; width: 66px; height: 66px; font-size: 28px; line-height: 66px; text-align: center; }
.ring svg { position: absolute; inset: 0; transform: rotate(-90deg); }
.ring span { position: relative; }
.ring .track { fill: ${cream}; stroke: ${paperEdge}; }
.ring .run { fill: none; stroke: ${teal}; stroke-linecap: round; stroke-dasharray: 100; animation: run linear forwards; }

.banner {
  position: absolute; top: 10px; left: 50%; width: min(440px, 94vw); padding: 10px 16px; display: flex; gap: 12px; align-items: center; text-align: left;
  border-radius: 16px; background: ${cream}; box-shadow: 0 0 0 2px ${gold}, 0 6px 18px ${night}88; transform: translateX(-50%); pointer-events: auto; animation: drop 0.3s;
}
.banner b { display: block; font-weight: 400; font-size: 18px; }
.banner span { font: 15px/1.25 Kalam, cursive; }
.banner svg { width: 40px; flex: none; }

.handle {
  position: absolute; left: 0; bottom: 12px; width: 26px; height: 46px; border-radius: 0 12px 12px 0; background: ${teal}; border: 2px solid ${gold}; border-left: 0;
  color: ${cream}; font-size: 16px; pointer-events: auto; opacity: 0.75;
}
.handle:hover { opacity: 1; }
.panel {
  position: absolute; left: 8px; bottom: 66px; width: 290px; max-height: calc(100% - 80px); overflow: auto; padding: 14px; border-radius: 14px; pointer-events: auto;
  background: ${paper}; border: 5px solid ${wood}; box-shadow: inset 0 0 0 2px ${gold}, 0 6px 16px ${night}88; font-size: 15px; display: grid; gap: 9px;
}
.panel[hidden] { display: none; }
.panel h3 { font-size: 18px; font-weight: 400; }
.panel .push { flex: none; min-width: 0; padding: 4px 10px 6px; font-size: 15px; border-radius: 10px; }
.panel label { display: flex; justify-content: space-between; align-items: center; gap: 8px; }
.panel select { padding: 3px; border-radius: 6px; border: 1px solid ${wood}; background: ${cream}; font-size: 14px; }
.panel input { accent-color: ${teal}; width: 18px; height: 18px; }
.panel ul { list-style: none; padding: 0; display: grid; gap: 4px; font-size: 13px; overflow-wrap: anywhere; }
.panel li { display: flex; justify-content: space-between; align-items: center; gap: 6px; }

@keyframes fade { from { opacity: 0; } }
@keyframes pop { from { transform: scale(0.7); opacity: 0; } }
@keyframes drop { from { transform: translate(-50%, -120%); } }
@keyframes run { from { stroke-dashoffset: 100; } to { stroke-dashoffset: 0; } }
@keyframes hover { 50% { transform: translate(14px, -10px) rotate(8deg); } }
`;
