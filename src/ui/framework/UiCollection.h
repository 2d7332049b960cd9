#pragma once

#include <functional>
#include <map>

#include "engine/base/Errors.h"
#include "ui/framework/UiCollectionBase.h"

namespace ui {

// Rows that a function makes, for lists whose rows are of different kinds or need to be told something. The
// game has no such list yet.
//
//   UiCollection<NoteView, std::string> Notes{[this](const std::string& text) -> NoteView& { … }};
//   …
//   View.Notes.Create("Bring water");
template <class TView, class... Parameters>
class UiCollection : public UiCollectionBase<TView> {
 public:
  using Factory = std::function<TView&(Parameters...)>;
  explicit UiCollection(Factory make) : _make(std::move(make)) {}

  TView& Create(Parameters... parameters) { return this->OnCreated(_make(std::move(parameters)...)); }

 private:
  Factory _make;
};

// The same for rows that are found again by a key, such as the players of a ranking.
template <class TKey, class TView, class... Parameters>
class UiUniqueCollection : public UiRowsRoot, public IUiCollection {
 public:
  using Factory = std::function<TView&(const TKey&, Parameters...)>;
  explicit UiUniqueCollection(Factory make) : _make(std::move(make)) {}

  // Throws when there is a row with this key.
  TView& Create(const TKey& key, Parameters... parameters) {
    if (_items.contains(key))
      throw engine::ArgumentError("An item with the same key has already been added.");
    TView& view = _make(key, std::move(parameters)...);
    view.SetParent(Root.Get());
    view.Show();
    _items.emplace(key, &view);
    return view;
  }
  int Count() const override { return static_cast<int>(_items.size()); }
  TView& GetItem(const TKey& key) const {
    const auto found = _items.find(key);
    if (found == _items.end()) throw engine::ArgumentError("There is no item with this key.");
    return *found->second;
  }
  std::vector<TView*> GetItems() const {
    std::vector<TView*> items;
    for (const auto& [key, view] : _items) items.push_back(view);
    return items;
  }
  void RemoveItem(const TKey& key) {
    GetItem(key).Destroy();
    _items.erase(key);
  }
  void Clear() override {
    for (const auto& [key, view] : std::exchange(_items, {})) view->Destroy();
  }

 private:
  Factory _make;
  std::map<TKey, TView*> _items;
};

}  // namespace ui
