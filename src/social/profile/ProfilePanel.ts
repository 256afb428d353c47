/*
 * Opens the player's profile as a layer and builds it in one go from the record: face, stock, name
 * field and close button. The face changes later: pressing it opens the avatar chooser, whose
 * callback has the top bar and this panel look up the new choice. Leaving goes through the name
 * field first, so a name still being typed is judged, and kept or dropped, before the layer goes.
 */
import { Group } from '../../engine/Group';
import { Label } from '../../engine/Label';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import { amountOf, type GoodsName, materials } from '../../record/goods';
import { settings } from '../../settings';
import { addButton } from '../../ui/addButton';
import { addScenery } from '../../ui/addScenery';
import { Color } from '../../ui/enums';
import { goodsLooks } from '../../ui/goodsLooks';
import { PopUpLayer } from '../../ui/popUps/PopUpLayer';
import { offerStep, stepDone } from '../../ui/walkthrough/steps';
import { AvatarChooser } from './AvatarChooser';
import { NameField } from './NameField';
import { faceOf, showsPhoto, updateFace } from './photo';

const faceSize = 177;

/** How others see the player, her name, and what she has in stock. */
export class ProfilePanel extends PopUpLayer {
  private readonly panel: Picture;
  private readonly face: Picture;
  private readonly frame: Picture;
  private readonly hint: Label;
  private readonly nameField: NameField;

  constructor(game: Game) {
    super(game);
    const { config, game_width, game_height, sounds } = game;
    const { global } = config;
    const [x, y] = [game_width / 2, game_height / 2];
    global.openProfilePanel = true;
    stepDone(game, 'open_profile_panel');
    sounds.play('show_popup_audio');
    addScenery(game, 'message_box_bg', this);
    const parent = new Picture('score_box_popup', { x, y, anchor: 0.5, parent: this });
    this.panel = parent;

    // A connected player whose avatar is still 0 gets the first one. This comes before the top bar
    // and the face button look it up.
    if (config.facebook_user_id) global.your_avatar ||= 1;
    updateFace(game);
    this.face = addButton(game, faceOf(game), { y: 10, parent, onPress: () => this.chooseFace() });
    this.frame = new Picture('fb_frame', { y: 16, anchor: 0.5, parent });
    const hint = { y: 42, size: 20, fill: Color.ORVIA_BLACK, wrap: 150, alpha: 0.6, anchor: 0.5, parent };
    this.hint = new Label('Click here to change your avatar', hint);
    new Picture('score_box_btn_change_avatar', { x: 80, y: -64, anchor: 0.5, parent });
    // Needs face, frame and hint to be there, and settles their size and visibility.
    this.showFace();

    this.addStock();
    const { social_page: page } = settings;
    if (page) {
      new Label('Like our Facebook page\nto stay up to date!', { x: -84, y: 156, size: 24, fill: Color.ORVIA_BROWN, anchor: 0.5, parent });
      addButton(game, 'btn_like_us', { x: 170, y: 154, parent, onPress: () => void game.shell.openPage(page) });
    }
    new Label('Your name', { y: -176, size: 20, fill: Color.ORVIA_BROWN, anchor: 0.5, parent });
    addButton(game, 'btn_cancel2', { x: 375, y: -195, parent, onPress: () => this.leave() });
    // Stands on the layer in screen coordinates, not on the panel: the field hands its parent on
    // to the keyboard, whose place is reckoned from the middle of the screen.
    this.nameField = new NameField(game, { x, y: y - 128, parent: this });
    // Arrow and bubble stand where they cover neither her face nor her name.
    offerStep(game, 'profile_panel_avatar', new Group({ x: 85, y: 60, parent }), { angle: 'right' });
  }

  private leave(): void {
    // Before destroy, while the typed text can still be read and the keyboard taken down in order.
    this.nameField.close();
    this.destroy();
  }

  private chooseFace(): void {
    const { game } = this;
    stepDone(game, 'profile_panel_avatar');
    new AvatarChooser(game, () => {
      updateFace(game);
      this.showFace();
      // The next walkthrough step waits until the chooser calls back, then points at the name.
      offerStep(game, 'profile_panel_name', new Group({ x: -141, parent: this.nameField }), { angle: 'down', drop: 107 });
    });
  }

  private showFace(): void {
    const { game, face, frame, hint } = this;
    const isPhoto = showsPhoto(game);
    face.show(faceOf(game));
    // A photo is drawn at 173 instead of 177, and has the frame around it.
    face.setSize(isPhoto ? faceSize - 4 : faceSize);
    frame.visible = isPhoto;
    // Avatar 0 without a photo counts as no choice yet, so the hint shows until there is one.
    hint.visible = !isPhoto && game.config.global.your_avatar === 0;
  }

  private addStock(): void {
    // Two columns: materials run rightwards from -250, the others end at 263. The index gives the
    // row.
    for (const [at, name] of materials.entries()) this.addAmount(name, { x: -250, anchor: 0 }, at);
    for (const [at, name] of (['speedups', 'maps'] as const).entries()) this.addAmount(name, { x: 263, anchor: 1 }, at);
  }

  private addAmount(name: GoodsName, { x, anchor }: { x: number; anchor: number }, at: number): void {
    const { config } = this.game;
    // Once this popup is on record, a word takes the place of the number of maps.
    const isOver = name === 'maps' && config.global.allBushlandsClearedPopup;
    const written = { x, fill: Color.ORVIA_BROWN, anchor: { x: anchor, y: 0.5 }, parent: this.panel };
    // Row 0 stands at -138 and row 2 at -10, each with its amount 22 lower.
    const y = -138 + 64 * at;
    new Label(goodsLooks[name].words, { ...written, y, size: 18 }).fitInto(72);
    new Label(isOver ? 'Cleared' : amountOf(config, name), { ...written, y: y + 22, size: 22 });
  }
}
