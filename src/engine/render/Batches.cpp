#include "engine/render/Batches.h"

#include <algorithm>
#include <cstddef>

#include "engine/base/Maths.h"

namespace engine::render {
namespace {

const void* Offset(std::size_t bytes) {
  return reinterpret_cast<const void*>(bytes);
}

}  // namespace

Batches::StoredMesh::StoredMesh(const Mesh& mesh) : Count(static_cast<int>(mesh.Indices.size())) {
  glBindVertexArray(Layout);
  glBindBuffer(GL_ARRAY_BUFFER, Vertices);
  glBufferData(GL_ARRAY_BUFFER, mesh.Vertices.size() * sizeof(Vertex), mesh.Vertices.data(), GL_STATIC_DRAW);
  glBindBuffer(GL_ELEMENT_ARRAY_BUFFER, Indices);
  glBufferData(GL_ELEMENT_ARRAY_BUFFER, mesh.Indices.size() * sizeof(std::uint16_t), mesh.Indices.data(),
               GL_STATIC_DRAW);
  glVertexAttribPointer(0, 3, GL_FLOAT, GL_FALSE, sizeof(Vertex), Offset(offsetof(Vertex, Position)));
  glVertexAttribPointer(1, 4, GL_BYTE, GL_TRUE, sizeof(Vertex), Offset(offsetof(Vertex, Normal)));
  glVertexAttribPointer(2, 4, GL_UNSIGNED_BYTE, GL_TRUE, sizeof(Vertex), Offset(offsetof(Vertex, Rgb)));
  for (GLuint i = 0; i < 8; ++i) glEnableVertexAttribArray(i);
  for (GLuint i = 3; i < 8; ++i) glVertexAttribDivisor(i, 1);
}

int Batches::Store(const Mesh& mesh) {
  const auto [entry, isNew] = _numbers.try_emplace(&mesh, static_cast<int>(_meshes.size()));
  if (isNew) _meshes.emplace_back(mesh);
  return entry->second;
}

Batches::Record Batches::Write(const Instance& instance) {
  const Affine& at = instance.Place;
  const auto byte = [](float part) { return static_cast<std::uint8_t>(Clamp01(part) * 255 + 0.5f); };
  const Color& tint = instance.Tint;
  return {{{at.X.X, at.Y.X, at.Z.X, at.Origin.X},
           {at.X.Y, at.Y.Y, at.Z.Y, at.Origin.Y},
           {at.X.Z, at.Y.Z, at.Z.Z, at.Origin.Z}},
          {byte(tint.R), byte(tint.G), byte(tint.B), byte(tint.A)},
          instance.Colors == Paint::Model ? 1.0f : 0.0f,
          instance.IsSoft ? 1.0f : 0.0f};
}

void Batches::Add(const Instance& instance, const Mesh& shape) {
  // Often the same shape comes several times in a row.
  const bool again = !_chosen.empty() && _chosen.back().Shape == &shape;
  _chosen.push_back({again ? _chosen.back().Number : Store(shape), &shape, &instance});
}

void Batches::Draw() {
  if (_chosen.empty()) return;
  std::stable_sort(_chosen.begin(), _chosen.end(),
                   [](const Chosen& a, const Chosen& b) { return a.Number < b.Number; });
  _records.clear();
  for (const Chosen& chosen : _chosen) _records.push_back(Write(*chosen.What));
  glBindBuffer(GL_ARRAY_BUFFER, _buffer);
  glBufferData(GL_ARRAY_BUFFER, _records.size() * sizeof(Record), _records.data(), GL_STREAM_DRAW);

  for (std::size_t first = 0, end = 0; first < _chosen.size(); first = end) {
    while (end < _chosen.size() && _chosen[end].Number == _chosen[first].Number) ++end;
    const StoredMesh& mesh = _meshes[_chosen[first].Number];
    glBindVertexArray(mesh.Layout);
    const std::size_t start = first * sizeof(Record);
    for (GLuint row = 0; row < 3; ++row)
      glVertexAttribPointer(3 + row, 4, GL_FLOAT, GL_FALSE, sizeof(Record),
                            Offset(start + row * sizeof(Row)));
    glVertexAttribPointer(6, 4, GL_UNSIGNED_BYTE, GL_TRUE, sizeof(Record),
                          Offset(start + offsetof(Record, Tint)));
    glVertexAttribPointer(7, 2, GL_FLOAT, GL_FALSE, sizeof(Record),
                          Offset(start + offsetof(Record, OwnColors)));
    glDrawElementsInstanced(GL_TRIANGLES, mesh.Count, GL_UNSIGNED_SHORT, nullptr,
                            static_cast<GLsizei>(end - first));
  }
}

}  // namespace engine::render
