/*
 * Keeps one chosen recipe and draws it against the contents of the bag. Opening stores the recipe
 * and redraws; container signals redraw it with fresh counts; closing forgets it. The start button
 * turns the stored product and station into an action entity, of the immediate kind when instant
 * crafting is on.
 */
#include "ui/crafting/CraftStartViewController.h"

#include <algorithm>

#include "ecs/model/ContainerSignals.h"
#include "ecs/model/action/Craft.h"
#include "ecs/model/action/CraftImmediately.h"
#include "ecs/model/common/Uid.h"
#include "engine/base/Log.h"
#include "engine/base/NumberText.h"

namespace ui::crafting {

void CraftStartViewController::Initialize() {
  _heard.Add(View.ButtonCancel->Clicked().On([this] { Close(); }));
  _heard.Add(View.ButtonStart->Clicked().On([this] { StartCraft(); }));
  _heard.Add(_signals.On<signals::SignalAddItemInContainer>([this](const auto&) { UpdateView(); }));
  _heard.Add(_signals.On<signals::SignalRemoveItemFromContainer>([this](const auto&) { UpdateView(); }));
  // Must be read before the first redraw, because UpdateView may paint the button in the offer
  // colour and this is what it later goes back to.
  _startColor = StartImage().Color;
  View.CraftPanelRoot->SetActive(false);
}

engine::canvas::ImageView& CraftStartViewController::StartImage() const {
  return *View.ButtonStart->Owner().Get<engine::canvas::ImageView>();
}

void CraftStartViewController::Open(std::vector<ecs::ItemVo> incomeItems, ecs::ItemVo outcomeItem,
                                    int craftingTimeS) {
  _income = std::move(incomeItems);
  // UpdateView does nothing without a product, so the recipe is stored before it is called.
  _outcome = outcomeItem;
  View.TextRemainingTime->SetText(engine::ToText(craftingTimeS));
  View.CraftPanelRoot->SetActive(true);
  UpdateView();
}

void CraftStartViewController::Close() {
  View.CraftPanelRoot->SetActive(false);
  _income.clear();
  // With no product set, UpdateView and StartCraft return at once, so container signals heard
  // while the panel is closed draw nothing.
  _outcome.reset();
}

void CraftStartViewController::UpdateView() {
  if (!_outcome) return;
  // The cells are made anew on each redraw, so neither old counts nor the ingredients of the
  // former recipe remain.
  View.Ingredients.Clear();
  for (const ecs::ItemVo& needed : _income) ShowIngredient(needed);
  View.ItemResult->ShowAmount(_outcome->Type, engine::ToText(_outcome->Count));
  // The normal colour is for instant crafting or a full set of ingredients. An empty ingredient
  // list counts as full.
  StartImage().Color = _isInstant || HasAll(_income) ? _startColor : View.OfferColor;
}

int CraftStartViewController::CountInBag(ecs::ObjectType type) const {
  return _containerService.GetCurrentItemCountInContainerByType(type, _game.inventoryEntity()->uid().Value);
}

bool CraftStartViewController::HasAll(const std::vector<ecs::ItemVo>& items) const {
  return std::ranges::all_of(items,
                             [this](const ecs::ItemVo& item) { return CountInBag(item.Type) >= item.Count; });
}

void CraftStartViewController::ShowIngredient(const ecs::ItemVo& needed) {
  const int held = CountInBag(needed.Type);
  using engine::canvas::Rectangle;
  containers::ContainerItemView& cell = View.Ingredients.Create();
  // Gives the new cell the size of the result cell, so that both are drawn equally large.
  cell.Owner().Get<Rectangle>()->Size = View.ItemResult->Owner().Get<Rectangle>()->Size;
  // With 2 held and 5 needed the text is a small 2 followed by /5, and the lacking colour is
  // applied since 2 is less than 5.
  cell.ShowAmount(needed.Type,
                  "<size=20>" + engine::ToText(held) + "</size>/" + engine::ToText(needed.Count));
  if (held < needed.Count) cell.TextCount->Color = View.LackingColor;
}

// The bag is not checked here: the request goes out even when ingredients are missing, and carries
// only the station and the product type, not the ingredients.
void CraftStartViewController::StartCraft() {
  if (!_outcome) return;
  engine::LogInfo("[ACraftStartViewController] Start Craft, immediatelyCraft: " + engine::ToText(_isInstant));
  const ecs::CraftRequest craft{.StationUid = _station, .CraftItemType = _outcome->Type};
  if (_isInstant)
    _action.CreateEntity().AddCraftImmediately(craft);
  else
    _action.CreateEntity().AddCraft(craft);
}

}  // namespace ui::crafting
